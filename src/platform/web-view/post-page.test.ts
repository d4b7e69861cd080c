import { writePostPage } from './post-page';

it('posts all form values unchanged, and escapes them in the page', () => {
  const fields = [
    { name: 'note', value: `Кошелёк "A" <b>'&amp;'</b>` },
    { name: '"><script>', value: '</form>' },
  ];
  const page = writePostPage({ action: 'https://pay.test/?a=1&b="', fields });
  expect(page).toContain('action="https://pay.test/?a=1&amp;b=&quot;"');
  expect(page).toContain('value="Кошелёк &quot;A&quot; &lt;b&gt;&#39;&amp;amp;&#39;&lt;/b&gt;"');
  expect(page.match(/<script>/g)).toHaveLength(1);
  expect(page.match(/<\/form>/g)).toHaveLength(1);
});
