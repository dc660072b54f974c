return Quendrix.Showcase.ShowcaseScene.Run();
