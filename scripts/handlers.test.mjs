import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';

const SAMPLE = `
export const useSample = () => {
  const [text, setText] = useState('');
  const [key] = useState(makeKey);
  const { name } = useAppSelector(selectUser);
  const latest = useDataToRef({ text, name });
  const length = text.length + 1;
  const send = () => save(length);
  return useHandlers({
    right: () => setText(key + latest.current.text),
    own: (text: string) => save(text),
    state: () => save(text),
    store: () => save(name),
    made: () => send(),
  });
};
`;

test('the check finds handlers that read old values, also by a function beside them', () => {
  const folder = mkdtempSync(join(tmpdir(), 'handlers-'));
  writeFileSync(join(folder, 'useSample.ts'), SAMPLE);
  const { status, stderr } = spawnSync('node', ['scripts/handlers.mjs', folder], { encoding: 'utf8' });
  rmSync(folder, { recursive: true });
  assert.deepEqual(
    [...stderr.matchAll(/reads "(\w+)"/g)].map(([, name]) => name),
    ['text', 'name', 'send'],
  );
  assert.equal(status, 1);
});
