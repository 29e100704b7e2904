/** The five code formatters. What the minifiers and converters give is tested beside them. */
import AxeBuilder from '@axe-core/playwright';
import type {Page} from '@playwright/test';
import {readClipboard} from './support/clipboard.ts';
import {expect, test, visit} from './support/test.ts';

test.use({permissions: ['clipboard-read', 'clipboard-write']});

/**
 * The locators look for their element at each use, so they stay valid when the page is redrawn or
 * the mode changes.
 */
async function openTool(page: Page, slug: string, locale = 'en') {
  await visit(page, `/${locale}/tools/${slug}/`);
  return {
    input: page.getByRole('textbox'),
    // With exact, "Copy" doesn't match "Copy HTML"; first() settles the case of several buttons
    // with the same name.
    press: (name: string) => page.getByRole('button', {name, exact: true}).first().click(),
    // Found by its place because its label changes with the tool, the mode and the language.
    run: () => page.locator('.action-row button').first().click(),
    notice: page.getByRole('alert'),
    result: page.locator('.result-text'),
    // Waits for the element to be there, but not for its text to change.
    output: () => page.locator('.result-text').textContent(),
  };
}

test('SQL follows its options, and every change takes the result away', async ({page}) => {
  const {input, press, run, result, output} = await openTool(page, 'sql-format');
  // The two spaces inside the brackets belong to a T-SQL name, so both formatting and minifying
  // must keep them.
  await input.fill('select  [a  b] from t');
  await press('T-SQL');
  await run();
  expect(await output()).toBe('SELECT\n  [a  b]\nFROM\n  t');
  await expect(result).toBeInViewport();
  await press('4 spaces');
  await expect(result).toBeHidden();
  await page.getByLabel('Uppercase keywords').uncheck();
  await run();
  expect(await output()).toBe('select\n    [a  b]\nfrom\n    t');

  await press('Minify');
  await expect(page.getByRole('checkbox')).toBeHidden();
  await run();
  expect(await output()).toBe('select [a  b] from t');
  // The statement still has two spaces in a row, yet it is left alone and a status message says
  // so.
  await input.fill('select  $1');
  await run();
  await expect(page.getByRole('status').filter({hasText: 'No whitespace could be safely removed'})).toBeVisible();
});

test('a parse error many pages long stays in its box; the zh build has lists and a prefix', async ({page}) => {
  const {input, run, notice, output} = await openTool(page, 'sql-format', 'zh');
  // The open bracket is never closed. The error text runs to over 20,000 characters, so the box
  // has to limit its own height to stay below 250 pixels.
  await input.fill('select (1');
  await run();
  await expect(notice).toContainText('处理失败：Parse error');
  expect((await notice.textContent())!.length).toBeGreaterThan(20_000);
  expect((await notice.boundingBox())!.height).toBeLessThan(250);
  // "#" starts a comment in MySQL. It has to survive as one although no dialect was picked here.
  await input.fill('select 1 # MySQL');
  await page.getByLabel('缩进').selectOption('4 个空格');
  await run();
  expect(await output()).toBe('SELECT\n    1 # MySQL');
});

test('scripts and pages are formatted and compacted, up to the limit', async ({page}) => {
  const {input, press, run, notice, output} = await openTool(page, 'js-formatter');
  // Spaces and line breaks alone count as no input.
  await input.fill(' \n');
  await run();
  await expect(notice).toHaveText('Please enter some code');
  await input.fill('if(a){b()}');
  await run();
  expect(await output()).toBe('if (a) {\n  b()\n}');
  await input.fill('{'.repeat(2000));
  await run();
  await expect(notice).toHaveText('Processing failed — check your input');

  await press('HTML');
  await press('Minify');
  // The tag has 9 characters, so with 199,991 more the text is exactly 200,000 long and accepted.
  // One "x" more is refused.
  const longest = `<p  id=a>${'x'.repeat(199_991)}`;
  await page.getByLabel('Input HTML code').fill(`${longest}x`);
  await run();
  await expect(notice).toContainText('Input too long');
  await input.fill(longest);
  await run();
  await press('Copy');
  // Comparing inside expect keeps a failure from printing both texts of 200,000 characters. The
  // second space in the tag is all that minifying may remove.
  expect((await readClipboard(page)) === longest.replace('  ', ' ')).toBe(true);
});

test('minifying needs no library, and a press waits for one that is late', async ({page, expectFault}) => {
  expectFault(/Failed to load resource/);
  const library = '**/assets/beautify-css-*.js';
  // Set before the page is opened, so that no early load of the library slips through.
  await page.route(library, (route) => route.abort());
  const {input, press, run, notice, output} = await openTool(page, 'css-formatter');
  await input.fill('a :hover { b : c; }');
  await press('Minify');
  await run();
  // The space before ":hover" has to stay: "a :hover" means elements inside the link, "a:hover"
  // the link itself.
  expect(await output()).toBe('a :hover{b:c}');
  await expect(notice).toBeHidden();

  await press('Format');
  await run();
  await expect(notice).toContainText('didn’t load');
  await page.unroute(library);
  // The retry carries out the waiting format by itself, so run isn't pressed again.
  await press('Try again');
  expect(await output()).toBe('a :hover {\n  b: c;\n}');
});

test('JSON: the sample in its modes, a syntax error, and a paste cut to what fits', async ({page}) => {
  const {input, press, run, notice, output} = await openTool(page, 'json-formatter');
  await press('Load Example');
  await page.setViewportSize({width: 390, height: 900}); // the result will scroll "Clear" to where the run button was
  const {x, y, width, height} = (await page.getByRole('button', {name: 'Format JSON'}).boundingBox())!;
  // Clicks at a fixed point instead of on the button, so the second click hits whatever has moved
  // there. If it reached "Clear", the input and the result would be gone.
  await page.mouse.dblclick(x + width - 20, y + height / 2, {delay: 50});
  expect(await output()).toBe(await input.inputValue());
  await press('To CSV Array to table');
  await run();
  expect(await output()).toBe('name,value\nExample A,123\nExample B,456');
  await input.fill('[1,]');
  await run();
  await expect(notice).toContainText('JSON syntax error: ');

  await press('Clear');
  await expect(notice).toBeHidden();
  await page.evaluate(() => navigator.clipboard.writeText('1'.repeat(600_000)));
  // The paste goes to whatever has the focus, so this also relies on "Clear" having returned it to
  // the field. Of the 600,000 characters, the first 500,000 are kept.
  await page.keyboard.press('ControlOrMeta+v');
  await expect.poll(async () => (await input.inputValue()).length).toBe(500_000);
  await expect(notice).toHaveText(/^This field takes up to 500,000 characters/);
});

test('Markdown yields no script, no script link and no request, shown or copied', async ({page}) => {
  const {input, press, notice} = await openTool(page, 'markdown-preview');
  const preview = page.getByRole('region', {name: 'Preview'});
  // A known text on the clipboard reveals whether the second click of the double click below has
  // set off "Copy HTML".
  await page.evaluate(() => navigator.clipboard.writeText('mine'));
  await page.getByRole('button', {name: 'Load Example'}).dblclick({delay: 50}); // "Copy HTML" comes under the finger
  await expect(preview.getByRole('row')).toHaveCount(4);
  expect(await readClipboard(page)).toBe('mine');
  expect((await new AxeBuilder({page}).include('.tool-form').analyze()).violations).toEqual([]);

  // The blank lines between the parts make each a block of its own. The cases are raw HTML, images
  // written inline and by reference, and script addresses, one with an entity that turns into the
  // "s" of "javascript".
  await input.fill(
    [
      '<script>alert(1)</script>',
      '<b onclick=alert(1)>word</b> <img src=//example.com/a.png> `<i>`',
      '[![alt](https://example.com/a.png)](https://example.com/) ![alt][svg]',
      '[a](javascript:alert(1)) [b](JaVa&#115;cript:alert(1)) [c](data:text/html,x) <vbscript:d>',
      '[svg]: data:image/svg+xml,x',
    ].join('\n\n'),
  );
  const marker = '<span class="markdown-image-blocked">External image not loaded</span>';
  // Raw tags vanish but the word between them stays, and code is escaped. Blocked images leave a
  // marker, and links with a forbidden address keep their text and lose their href.
  const html = `<p>word  <code>&lt;i&gt;</code></p>
<p><a href="https://example.com/">${marker}</a> ${marker}</p>
<p><a>a</a> <a>b</a> <a>c</a> <a>vbscript:d</a></p>\n`;
  expect(await preview.innerHTML()).toBe(html);
  await press('Copy HTML');
  expect(await readClipboard(page)).toBe(html);

  // About 18,000 characters of input would grow to more than 21 million, because each of the 2,100
  // references repeats the address of 10,000 characters. This must be refused although the input
  // itself is short.
  await input.fill(`${'[a] '.repeat(2100)}\n\n[a]: /${'x'.repeat(10_000)}`);
  await expect(notice).toContainText('can’t be previewed');
  // Marks the limit on nesting: 49 lists inside one another are drawn, 50 are refused.
  await input.fill(`${'- '.repeat(49)}deep\n\nend`);
  await expect(preview).toHaveText(/deep\s+end/);
  await input.fill(`${'- '.repeat(50)}deep\n\nend`);
  await expect(notice).toContainText('can’t be previewed');
  // A comment renders to nothing, so the placeholder returns and there is nothing to copy.
  await input.fill('<!-- nothing to see -->');
  await expect(preview).toHaveText('Preview will appear here...');
  await expect(page.getByRole('button', {name: /^Cop/})).toBeHidden();
});

test('no link in the preview takes the text along, nor does Back after one', async ({page}) => {
  const {input} = await openTool(page, 'markdown-preview');
  const text = '[Install](#install) [empty]() [query](?a=1) [file](docs/a.md) [root](/b)';
  await input.fill(text);
  // These four are found by text, not as links, and clicking them must not leave the page. Only
  // the link to a place in the same page, clicked next, changes the address.
  for (const name of ['empty', 'query', 'file', 'root']) await page.getByText(name, {exact: true}).click();
  await page.getByRole('link', {name: 'Install'}).click();
  await expect(page).toHaveURL(/preview\/#install$/);
  await input.press('End');
  // The text is changed after the jump, so going back must keep the edited version, not the one
  // from before the click.
  await input.pressSequentially('!');
  await page.goBack();
  await expect(page).toHaveURL(/preview\/$/);
  await page.waitForTimeout(300); // a page that is drawn anew would come a moment later
  await expect(input).toHaveValue(`${text}!`);
});
