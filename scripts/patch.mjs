// Plain Node: mends libraries in node_modules. npm runs it after each installation, and scripts/ready.mjs for one
// that is there already.
import { readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * It keeps places of rows beyond the end of a list that has become shorter, and throws when it looks for them:
 * "index out of bounds, not enough layouts". On phones that ends the app.
 */
const FLASH_LIST = { library: '@shopify/flash-list', version: '2.3.3' };
const ofFlashList = (name) => [`dist/recyclerview/${name}.js`];

const PATCHES = [
  {
    // Android sends a request again by itself when its connection breaks without an answer, though the service may
    // have taken it: posts, comments and chat groups were made twice. What is new goes out once, and over a new
    // connection, since the service may have closed an idle one. `State/writeOnce.ts` looks for what has arrived.
    library: 'expo',
    version: '57.0.30',
    files: ['android/src/main/java/expo/modules/fetch/NativeRequest.kt'],
    wrong: /(?<=val reqBody = )buildRequestBody\(.*\)/,
    right: `if (requestBody == null || Regex("mutation (create(?!Bookmark)|share|feedback)|GROUP") !in String(requestBody)) {
      buildRequestBody(requestInit.method, requestBody, mediaType)
    } else {
      client.connectionPool.evictAll()
      object : RequestBody() {
        override fun contentType() = mediaType
        override fun contentLength() = requestBody.size.toLong()
        override fun writeTo(sink: okio.BufferedSink) { sink.write(requestBody) }
        override fun isOneShot() = true
      }
    }`,
  },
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
  {
    // While it draws: a row that is given up was kept although another one had taken over its item.
    ...FLASH_LIST,
    files: ofFlashList('RenderStackManager'),
    wrong: /this\.syncItem\(nextIndex, nextItemType, nextStableId\);\s*shouldDeleteKey = false;/,
    right: 'shouldDeleteKey = this.syncItem(nextIndex, nextItemType, nextStableId) !== key;',
  },
  {
    // At the first scrolling: it asks for the rows that were in view before.
    ...FLASH_LIST,
    files: ofFlashList('viewability/ViewabilityManager'),
    wrong: /this\.rvManager\.getLayout\(index\)/,
    right: 'this.rvManager.tryGetLayout(index)',
  },
  {
    // When a row tells its size, which may come after the list has changed.
    ...FLASH_LIST,
    files: ofFlashList('RecyclerView'),
    wrong: /const layout = recyclerViewManager\.getLayout\(index\);/,
    right: 'const layout = recyclerViewManager.tryGetLayout(index); if (!layout) return;',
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
