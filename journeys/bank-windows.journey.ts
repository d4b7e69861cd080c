import { expect, test } from '@playwright/test';
import { delayEmptyWindows } from '../src/platform/web-view/empty-windows';

const SHOP = 'https://shop.test/';
const BANK = 'https://bank.test/pay';
const START = `<form method="post" action="${BANK}"><input name="order" value="17">`;
const END = '<input name="sum" value="500"></form>';
const CANCEL = '<form method="post" action="/cancel"><button>Cancel</button></form>';
const SEND = '<script>document.forms[0].submit()</script>';

/** What payment pages do with the empty window `bank`. */
const scripts = {
  'sends the form at once': `bank.document.write('${START}${END}'); bank.document.forms[0].submit();`,
  'sends the form later': `bank.document.write('${START}${END}'); bank.document.close();
    setTimeout(() => bank.document.forms[0].submit(), 300);`,
  'writes the form in parts, and a script that sends it': `bank.document.write('${START}');
    bank.document.write('${END}'); bank.document.write(SEND); bank.document.close();`,
  'writes a text first, and later a page that sends the form when it has loaded': `
    bank.document.write('Please wait'); bank.document.close();
    setTimeout(() => {
      bank.document.open().write('<body onload="document.forms[0].submit()">${START}${END}');
      bank.document.close();
    }, 100);`,
  'writes two forms, and sends the first one at once': `
    bank.document.write('${START}${END}${CANCEL}'); bank.document.forms[0].submit();`,
  'writes a page with a form, but then sets the address': `
    bank.document.write('Please wait ${CANCEL}'); bank.location.href = '${BANK}?order=17&sum=500';`,
  'writes a form for the same window, which the user sends': `
    bank.document.write('${START.replace('<form', '<form target="bank"')}<button>Pay</button>${END}');`,
};

test('sends forms that payment pages write into an empty window on iPhones', async ({ page }) => {
  // The app's web view on iPhones loads the address of a new window in the same view.
  const openInSameView = 'window.open = (address) => void location.assign(address);';
  await page.addInitScript(openInSameView + delayEmptyWindows);
  const open = async (script: string) => {
    const html = `<button onclick="start()">Start</button><script>
      const SEND = ${JSON.stringify(SEND).replaceAll('/', '\\/')};
      const start = () => { const bank = window.open('', 'bank'); ${script} };
    </script>`;
    await page.route(SHOP, (route) => route.fulfill({ contentType: 'text/html', body: html }));
    await page.goto(SHOP);
    await page.getByRole('button').click();
  };
  const bodies: string[] = [];
  await page.route(`${BANK}**`, (route) => {
    const request = route.request();
    bodies.push(request.postData() ?? new URL(request.url()).search.slice(1));
    return route.fulfill({ contentType: 'text/html', body: 'Bank' });
  });

  for (const [name, script] of Object.entries(scripts)) {
    await test.step(name, async () => {
      bodies.length = 0;
      await open(script);
      if (script.includes('<button>Pay')) await page.getByRole('button', { name: 'Pay' }).click();
      await page.waitForURL(`${BANK}**`);
      expect(bodies).toEqual(['order=17&sum=500']);
    });
  }

  await open(
    `bank.document.write('<h1>Receipt</h1>'); bank.document.close(); setTimeout(() => { document.title = 'later' }, 100)`,
  );
  await expect(page).toHaveTitle('later');
  await expect(page.getByRole('button', { name: 'Start' })).toBeVisible();
});
