// Gathers what the game shows and reads into dist/: fonts, sprites by logical name, languages and data.
// icons/*.json name the icons taken from packages: { "logical_name": "set:icon" }, with an optional colour after a "#".
// "set:icon outlined" has a white edge, for any ground. "set:icon raised 5" stands so much higher in its square, as an icon whose
// picture isn't in its middle.
import { cpSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';

const dist = 'dist';
const fonts = ['400Regular/Kanit_400Regular', '500Medium/Kanit_500Medium', '700Bold/Kanit_700Bold'];

const iconSets = new Map();
function iconSet(name) {
  if (!iconSets.has(name))
    iconSets.set(name, JSON.parse(readFileSync(`node_modules/@iconify-json/${name}/icons.json`, 'utf8')));
  return iconSets.get(name);
}

function iconAsSvg(reference, owner) {
  const [source, colour] = reference.replace(/ outlined| raised .+/, '').split('#');
  const [setName, iconName] = source.split(':');
  const set = iconSet(setName);
  const icon = set.icons[iconName] ?? set.icons[set.aliases?.[iconName]?.parent];
  if (!icon) throw new Error(`${owner}: there is no icon ${reference}`);
  const width = icon.width ?? set.width ?? 16;
  const height = icon.height ?? set.height ?? 16;
  const body = icon.body.replaceAll('currentColor', colour ? `#${colour}` : '#FFFFFF');
  const edge = reference.endsWith(' outlined') ? width / 12 : 0;
  const outline = edge && `<g stroke="#FFFFFF" stroke-width="${2 * edge}" stroke-linejoin="round">${body}</g>`;
  const raised = Number(/ raised (.+)/.exec(reference)?.[1] ?? 0);
  const box = [(icon.left ?? 0) - edge, (icon.top ?? 0) - edge + raised, width + 2 * edge, height + 2 * edge];
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" ` +
    `viewBox="${box.join(' ')}">${outline || ''}${body}</svg>`;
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

// languages/FEATURE.json holds each text in all languages. The game reads one file a language.
function buildLanguages() {
  const languages = { EN: {}, TH: {} };
  const owners = new Map();
  const placeholders = text => [...text.matchAll(/\{\d+/g)].map(String).sort().join();
  for (const file of readdirSync('languages').filter(name => name.endsWith('.json'))) {
    for (const [key, texts] of Object.entries(JSON.parse(readFileSync(join('languages', file), 'utf8')))) {
      if (owners.has(key)) throw new Error(`${file}: ${key} already stands in ${owners.get(key)}`);
      owners.set(key, file);
      for (const id in languages) {
        if (!texts[id]) throw new Error(`${file}: ${key} has no text for ${id}`);
        if (placeholders(texts[id]) !== placeholders(texts.EN)) throw new Error(`${file}: ${key} has other placeholders in ${id}`);
        languages[id][key] = texts[id];
      }
    }
  }
  for (const [LangID, Localization] of Object.entries(languages))
    writeFileSync(join(dist, 'languages', `${LangID}.json`), JSON.stringify({ LangID, Localization, Version: '1' }));
}

// Whose work the game shows. Some licences ask to be passed on word for word.
function writeCredits() {
  const read = file => readFileSync(join('node_modules', file), 'utf8');
  const joinLines = text => text.replace(/\n-{3,}/g, '').replace(/(?<!^[A-Z& ]{6,30})(?<=.)\n(?=.)/gm, ' ').trim();
  const font = read('@expo-google-fonts/kanit/LICENSE_FONT');
  const flags = read('flag-icons/LICENSE').split('\n').filter(line => line);
  const iconCredits = [...iconSets.keys()].map(set => {
    const { name, author, license } = JSON.parse(read(`@iconify-json/${set}/info.json`));
    return `# ${name}\n- ${author.name}, ${author.url}\n- ${license.title}, ${license.url}`;
  });
  writeFileSync(join(dist, 'data', 'credits.txt'), [
    `# Kanit\n- ${font.split('\n')[0]}\n- SIL Open Font License 1.1`,
    ...iconCredits,
    `# Flag Icons\n- ${flags[1]}\n- MIT`,
    `# MIT\n${joinLines(read('flag-icons/LICENSE').split(flags[1])[1])}`,
    `# SIL Open Font License\n${joinLines(font.split('\n').slice(1).join('\n'))}`,
  ].join('\n\n'));
}

// Each folder is a bundle: a list of its files, by which the game notices at its start that one is missing.
function listBundles() {
  const bundles = readdirSync(dist);
  mkdirSync(join(dist, 'bundles'));
  for (const bundle of bundles) {
    const files = readdirSync(join(dist, bundle), { recursive: true, withFileTypes: true }).filter(entry => entry.isFile());
    const names = files.map(file => relative(dist, join(file.parentPath, file.name)).replaceAll('\\', '/'));
    writeFileSync(join(dist, 'bundles', bundle), names.sort().join('\n'));
  }
  writeFileSync(join(dist, 'bundles', 'build'), bundles.join('\n'));
}

rmSync(dist, { recursive: true, force: true });
for (const folder of ['fonts', 'sprites/flags', 'languages', 'data']) mkdirSync(join(dist, folder), { recursive: true });
for (const font of fonts) cpSync(`node_modules/@expo-google-fonts/kanit/${font}.ttf`, join(dist, 'fonts', `${font.split('/')[1]}.ttf`));
cpSync('node_modules/flag-icons/flags/4x3', join(dist, 'sprites/flags'), { recursive: true });
for (const folder of ['sprites', 'data']) cpSync(folder, join(dist, folder), { recursive: true });
buildIcons();
buildLanguages();
writeCredits();
listBundles();
