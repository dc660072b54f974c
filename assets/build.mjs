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

// languages/ID/ is a language: language.json describes it, the other files hold its texts by feature. English has all texts that there are.
function buildLanguages() {
  const ids = readdirSync('languages').sort();
  const english = readTexts('EN');
  const placeholders = text => [...text.matchAll(/\{\d+/g)].map(String).sort().join();
  for (const LangID of ids) {
    const Localization = readTexts(LangID);
    for (const key of new Set([...Object.keys(english), ...Object.keys(Localization)])) {
      if (!Localization[key]) throw new Error(`languages/${LangID} has no text for ${key}`);
      if (!english[key]) throw new Error(`languages/EN has no text for ${key}`);
      if (placeholders(Localization[key]) !== placeholders(english[key])) throw new Error(`languages/${LangID}: ${key} has other placeholders than in English`);
    }
    writeFileSync(join(dist, 'languages', `${LangID}.json`), JSON.stringify({ LangID, Localization, Version: '1' }));
  }
  const described = ids.map(id => [id, JSON.parse(readFileSync(join('languages', id, 'language.json'), 'utf8'))]);
  writeFileSync(join(dist, 'data', 'languages.json'), JSON.stringify(Object.fromEntries(described)));
}

function readTexts(language) {
  const texts = {};
  for (const file of readdirSync(join('languages', language)).filter(name => name !== 'language.json')) {
    for (const [key, text] of Object.entries(JSON.parse(readFileSync(join('languages', language, file), 'utf8')))) {
      if (key in texts) throw new Error(`languages/${language}/${file}: ${key} stands in another file too`);
      texts[key] = text;
    }
  }
  return texts;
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
    const names = files.map(file => relative(dist, join(file.parentPath ?? file.path, file.name)).replaceAll('\\', '/'));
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
