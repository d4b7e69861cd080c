/** Whether a text can be a password. The app checks new passwords by the same rule. */
export const isPassword = (text: string) => /^[a-zA-Z0-9()*_\-!;:#$%^&,."'\][]{6,}$/.test(text);
