/** What a person sees. It runs in the browser, so it can use nothing outside itself. */
export function readPage() {
  const isShown = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true, opacityProperty: true });
  const shown = (selector: string) => [...document.querySelectorAll(selector)].filter(isShown);
  const isText = (node: Node) => node.nodeType === Node.TEXT_NODE && node.textContent?.trim();
  const textOf = (element: Element) =>
    element instanceof HTMLInputElement ? element.value : element.textContent.trim();

  function scrollsSideways(element: Element | null): boolean {
    if (!element) return false;
    const scrolls = ['auto', 'scroll'].includes(getComputedStyle(element).overflowX);
    return scrolls || scrollsSideways(element.parentElement);
  }

  function sticksOut(element: Element) {
    // A carousel keeps its other slides beside the screen, out of reach.
    if (element.closest('[inert]')) return false;
    const { left, right } = element.getBoundingClientRect();
    return (left < -1 || right > innerWidth + 1) && !scrollsSideways(element.parentElement);
  }

  const texts = shown('#root *').filter((element) => [...element.childNodes].some(isText));
  const frontTexts = texts.filter((element) => !element.closest('[aria-hidden=true]'));
  const controls = shown('input, button, [role=button], [role=radio], [role=switch]');
  const nameOf = (element: Element) => element.ariaLabel ?? textOf(element);

  return {
    texts: [...texts, ...shown('input')].map(textOf),
    /** Those of the screen in front, and of what lies over it. */
    frontTexts: frontTexts.map(textOf),
    /** They differ from frame to frame while a screen slides in. */
    positions: texts.map((element) => {
      const { x, y } = element.getBoundingClientRect();
      return [x, y];
    }),
    labels: shown('[aria-label]').map(nameOf),
    /** What session replay would record as it is. */
    unmasked: shown('[data-testid=unmask]').map(textOf),
    isBlank: frontTexts.length === 0,
    overflowing: [
      ...(document.documentElement.scrollWidth > innerWidth ? ['the page'] : []),
      ...[...texts, ...controls].filter(sticksOut).map(nameOf),
    ],
    loaders: shown('[role=progressbar]:not([aria-valuenow]), [aria-busy=true], [data-testid=bone]')
      .length,
  };
}
