import { render } from '@testing-library/react-native';
import { createSvg } from '@/ui/svg';
import { generateHTMLToDisplayLogo } from '@/ui/svg/logo-page';

describe('createSvg', () => {
  it.each([
    ['original size without a size', {}, [20, 15]],
    ['original size for 0', { size: 0 }, [20, 15]],
    ['by width', { size: 16 }, [16, 12]],
    ['by height, in proportion', { size: 30, sizeTarget: 'height' }, [40, 30]],
    ['in per cent of the screen', { size: 50, sizeUnit: '%' }, [375, 281.25]],
  ] as const)('sizes an icon: %s', (_, props, [width, height]) => {
    const component = jest.fn(() => null);
    const Icon = createSvg({ component, originalWidth: 20, originalHeight: 15 });
    render(<Icon {...props} />);
    expect(component).toHaveBeenCalledWith(expect.objectContaining({ width, height, viewBox: '0 0 20 15' }));
  });

  it('gives the elements of each icon unique ids', () => {
    const prefixes = new Set<string>();
    const component = ({ idPrefix }: { idPrefix: string }) => {
      prefixes.add(idPrefix);
      return null;
    };
    const Icon = createSvg({ component, originalWidth: 1, originalHeight: 1 });
    render(
      <>
        <Icon />
        <Icon />
      </>,
    );
    expect(prefixes.size).toBe(2);
    for (const prefix of prefixes) expect(prefix).toMatch(/^[a-z]\w*$/i);
  });
});

it('escapes the address of a logo in the page’s HTML', () => {
  const page = generateHTMLToDisplayLogo(`https://cdn/a.svg?a=1&b="><script>'`, { width: 48, height: 32 });
  expect(page).toContain('src="https://cdn/a.svg?a=1&amp;b=&quot;&gt;&lt;script&gt;&#39;"');
  expect(page).toContain('width: 48px; height: 32px');
});
