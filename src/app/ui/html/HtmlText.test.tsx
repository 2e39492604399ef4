import { screen, userEvent } from '@testing-library/react-native';
import { standIns } from '@/platform/stand-ins/handle';
import { renderUi } from '@/testing/renderUi';
import { HtmlText } from './HtmlText';

const HTML = `
  <p onclick="steal()" style="display:none" hidden>Roof <b>done</b> &amp; <blink>paid</blink></p>
  <script>steal()</script><style>.steal {}</style><iframe src="https://example.com">steal</iframe>
  <form>steal<input value="steal"></form><img src="https://example.com/steal.png" alt="steal">
  <p><a href="https://example.com/photos">Photos</a></p>
  <p><a href="mailto:help@example.com">Mail</a></p>
  <p><a href=" JavaScript:steal()">Script</a></p>
  <p><a href="alderquay://steal">Deep link</a></p>`;

test('draws only text, and opens only web and mail links', async () => {
  await HtmlText.preload();
  await renderUi(<HtmlText html={HTML} />);

  expect(screen.getByText('Roof done & paid')).toBeVisible();
  expect(JSON.stringify(screen.toJSON())).not.toContain('steal');

  for (const text of ['Photos', 'Mail', 'Script', 'Deep link']) {
    await userEvent.press(screen.getByText(text));
  }
  expect(standIns.callsTo('links.open')).toEqual([
    ['https://example.com/photos'],
    ['mailto:help@example.com'],
  ]);
});
