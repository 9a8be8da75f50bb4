import { toAnswer } from './answer';
import { bodyEnd, partHead } from './multipart';

test('the written body reads as a form, whatever a file is called', async () => {
  const parts = [
    { name: 'a', filename: 'Phố "cổ".jpg', type: 'image/jpeg', uri: '' },
    { name: 'b', filename: 'x\r\nContent-Type: text/html\r\n\r\n', type: 'video/mp4', uri: '' },
  ];
  const body = parts.map((part, i) => `${partHead('line', part)}bytes ${i}\r\n`).join('') + bodyEnd('line');
  const headers = { 'Content-Type': 'multipart/form-data; boundary=line' };
  const form: unknown = await new Response(body, { headers }).formData();
  const files = [...(form as Iterable<[string, File]>)];

  expect(files.map(([name, { type }]) => [name, type])).toEqual([
    ['a', 'image/jpeg'],
    ['b', 'video/mp4'],
  ]);
  expect(files[0][1].name).toBe('Phố "cổ".jpg');
  expect(await files[1][1].text()).toBe('bytes 1');
});

test('an answer that is no JSON is a value, not a failure', () => {
  expect(toAnswer(502, '<html>').json()).toBeNull();
  expect(toAnswer(299, '[]')).toMatchObject({ ok: true, status: 299 });
  expect(toAnswer(302, '[]').ok).toBe(false);
});
