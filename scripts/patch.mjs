// Plain Node: mends libraries in node_modules. npm runs it after each installation, scripts/ready.mjs for one that is there.
import { readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const PATCHES = [
  {
    // Android squeezes what stands in a sheet that is pulled slowly. Until the library's own change 2727 is released.
    library: '@gorhom/bottom-sheet',
    version: '5.2.14',
    files: [
      'src/components/bottomSheet/BottomSheetContent.tsx',
      'lib/module/components/bottomSheet/BottomSheetContent.js',
    ],
    wrong: /height: animate\(\{\s*point: height,[^}]*\}\)/,
    right: 'height: /* at once */ height',
  },
];

for (const { library, version, files, wrong, right } of PATCHES) {
  const folder = join('node_modules', library);
  const installed = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8')).version;
  const fault = `scripts/patch.mjs mends ${library} ${version}, and ${installed} is installed: see whether it still needs that.`;
  if (installed !== version) throw new Error(fault);

  for (const file of files.map((name) => join(folder, name))) {
    const text = readFileSync(file, 'utf8');
    if (text.includes(right)) continue;
    if (!wrong.test(text)) throw new Error(`${file} has not the lines that scripts/patch.mjs mends.`);
    // A new file in its place: installations may share the old one.
    writeFileSync(`${file}.new`, text.replace(wrong, right));
    renameSync(`${file}.new`, file);
  }
}
