export const element = (tag, properties = {}, ...children) => {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children);
  return made;
};

export const pause = (milliseconds) => new Promise((resolve) => setTimeout(resolve, milliseconds));
