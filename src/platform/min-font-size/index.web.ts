export const getMinFontSize = () => {
  const probe = document.createElement('span');
  probe.style.fontSize = '1px';
  document.body.append(probe);
  const size = Number.parseFloat(getComputedStyle(probe).fontSize);
  probe.remove();
  return size;
};
