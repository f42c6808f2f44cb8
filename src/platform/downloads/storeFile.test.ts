/*
 * Runs `storeFile` against a fake storage that records what is kept and discarded and can fail at
 * one chosen step. The cases cover how the stored file gets its name, what prevents storing, and
 * which failure does no harm.
 */
import { storeFile, type Storage } from './storeFile';
import type { DownloadRequest } from './types';

/**
 * Passed in as the clock, so that a made up name can be compared to the millisecond.
 */
const NOW = new Date('2026-05-04T10:20:30.456Z');

const device = (answer: { status?: number; headers?: Record<string, string> }, failing?: keyof Storage<string>) => {
  const kept: [name: string, type: string][] = [];
  const discarded: string[] = [];
  // Rejects instead of throwing, as a real storage step would fail; with no `failing` step
  // everything resolves.
  const act = <Result>(name: keyof Storage<string>, result: Result) =>
    name === failing ? Promise.reject(new Error(`${name} failed`)) : Promise.resolve(result);
  const storage: Storage<string> = {
    // The address doubles as the fetched file, which lets a test recognise it among the discarded
    // ones.
    fetch: (address) => act('fetch', { status: 200, headers: {}, ...answer, file: address }),
    // The entry is added only after the step has succeeded, so a failing `keep` leaves the list
    // empty.
    keep: async (_, name, type) => {
      await act('keep', null);
      kept.push([name, type]);
      return name;
    },
    show: () => act('show', null),
    discard: (file) => discarded.push(file),
  };
  return { kept, discarded, storage };
};

const address = 'https://charge.demo/receipts/7';
const request = (more?: Partial<DownloadRequest>): DownloadRequest => ({ address, extension: 'pdf', ...more });
const disposition = (value: string) => ({ 'Content-Disposition': value });

// A null name stands for the made up one. For "files/.." the last segment is "..", which is
// refused, so the name falls back to the time and the extension.
it.each([
  ['the caller’s own', { fileName: '7.pdf' }, disposition('attachment; filename="a.pdf"'), '7.pdf'],
  ['the server’s', {}, disposition('attachment; filename="a.pdf"'), 'a.pdf'],
  ['the server’s without its folders', {}, disposition('attachment; filename="../../music/a.pdf"'), 'a.pdf'],
  ['the server’s without its folders, backwards', {}, disposition('attachment; filename="..\\a.pdf"'), 'a.pdf'],
  ['made up: the server’s is a folder', {}, disposition('attachment; filename="files/.."'), null],
  ['made up: the server’s has no quotes', {}, disposition('attachment; filename=a.pdf'), null],
  ['made up: nobody names the file', {}, {}, null],
])('the stored file’s name is %s', async (_, more, headers, name) => {
  const { kept, discarded, storage } = device({
    headers: { ...headers, 'Content-Type': 'application/pdf; charset=UTF-8' },
  });
  expect(await storeFile(request(more), storage, () => NOW)).toBe('done');
  // The type has lost its charset: only the part before the semicolon reaches `keep`.
  expect(kept).toEqual([[name ?? 'download_2026-05-04T10:20:30.456Z.pdf', 'application/pdf']]);
  expect(discarded).toEqual([address]);
});

// Bad statuses return before `keep`; a rejected `fetch` or `keep` ends in the outer catch. Both
// ways give 'unknown'.
it.each([
  ['the file is gone', { status: 404 }, undefined],
  ['the server fails', { status: 500 }, undefined],
  ['the network is lost', {}, 'fetch'],
  ['the device is full', {}, 'keep'],
] as const)('nothing is stored when %s', async (_, answer, failing) => {
  const { kept, storage } = device(answer, failing);
  expect(await storeFile(request(), storage)).toBe('unknown');
  expect(kept).toEqual([]);
});

it('a stored file that no app can show is stored all the same', async () => {
  const { kept, storage } = device({}, 'show');
  // `show` runs after `keep` and its rejection is swallowed, so the outcome stays 'done'.
  expect(await storeFile(request({ openFile: true, fileName: 'a.pdf' }), storage)).toBe('done');
  expect(kept).toHaveLength(1);
});
