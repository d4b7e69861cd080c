import { getPackageDigest } from '.';

const { File, Paths } = jest.requireActual('expo-file-system');

jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA256: 'SHA-256' },
  digest: (algorithm: string, data: Uint8Array) =>
    jest.requireActual('node:crypto').webcrypto.subtle.digest(algorithm, data),
}));

it('computes the digest of a whole package that is read in pieces', async () => {
  const file = new File(Paths.cache, 'package');
  file.write(new Uint8Array(2_500_000).map((_, index) => index));
  expect(await getPackageDigest(file.uri)).toBe(
    'ada844147596e8d96e1fb1546a992a8ab67a1bfb23c59da90b75b346eedad48f',
  );
});
