import { placeOnServer } from './server-paths';

it.each(['http://192.168.0.10:4100', 'http://192.168.0.10:4100/'])(
  'adds the server address %s to all paths of the build configuration, but not to complete URLs and names',
  (SERVER_URL) => {
    const others = { CDN_URL: 'https://cdn.test/content', CLIENT_ID: 'quelmar' };
    expect(placeOnServer({ SERVER_URL, API_URL: '/api', CAPTCHA_URL: '/', ...others })).toEqual({
      SERVER_URL,
      API_URL: 'http://192.168.0.10:4100/api',
      CAPTCHA_URL: 'http://192.168.0.10:4100/',
      ...others,
    });
  },
);
