export const commonWords = {
  more: 'More',
  close: 'Close',
  delete: 'Delete',
  cancel: 'Cancel',
  confirm: 'Confirm',
  send: 'Send',
  'show text': 'Show text',
  hide: 'Hide',
  paste: 'Paste',
  clear: 'Clear',
  reset: 'Reset',
};
