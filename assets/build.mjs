// Gathers what the game shows and reads into dist/: fonts, sprites by logical name, languages and data.
// icons/*.json name the icons taken from packages: { "logical_name": "set:icon" }, with an optional colour after a "#".
import { cpSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const dist = 'dist';
const fonts = ['400Regular/Kanit_400Regular', '500Medium/Kanit_500Medium', '700Bold/Kanit_700Bold'];

const iconSets = new Map();
function iconSet(name) {
  if (!iconSets.has(name))
    iconSets.set(name, JSON.parse(readFileSync(`node_modules/@iconify-json/${name}/icons.json`, 'utf8')));
  return iconSets.get(name);
}

function iconAsSvg(reference, owner) {
  const [source, colour] = reference.split('#');
  const [setName, iconName] = source.split(':');
  const set = iconSet(setName);
  const icon = set.icons[iconName] ?? set.icons[set.aliases?.[iconName]?.parent];
  if (!icon) throw new Error(`${owner}: there is no icon ${reference}`);
  const width = icon.width ?? set.width ?? 16;
  const height = icon.height ?? set.height ?? 16;
  const body = icon.body.replaceAll('currentColor', colour ? `#${colour}` : '#FFFFFF');
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" ` +
    `viewBox="${icon.left ?? 0} ${icon.top ?? 0} ${width} ${height}">${body}</svg>`;
}

function buildIcons() {
  const owners = new Map();
  for (const file of readdirSync('icons').filter(name => name.endsWith('.json'))) {
    for (const [name, reference] of Object.entries(JSON.parse(readFileSync(join('icons', file), 'utf8')))) {
      if (owners.has(name)) throw new Error(`${file}: ${name} is already named in ${owners.get(name)}`);
      owners.set(name, file);
      writeFileSync(join(dist, 'sprites', `${name}.svg`), iconAsSvg(reference, file));
    }
  }
}

rmSync(dist, { recursive: true, force: true });
for (const folder of ['fonts', 'sprites/flags', 'languages', 'data']) mkdirSync(join(dist, folder), { recursive: true });
for (const font of fonts) cpSync(`node_modules/@expo-google-fonts/kanit/${font}.ttf`, join(dist, 'fonts', `${font.split('/')[1]}.ttf`));
cpSync('node_modules/flag-icons/flags/4x3', join(dist, 'sprites/flags'), { recursive: true });
for (const folder of ['sprites', 'languages', 'data']) cpSync(folder, join(dist, folder), { recursive: true });
buildIcons();
