/** The app checks a new password by the same rule. */
export const isPassword = (text: string) => /^[a-zA-Z0-9()*_\-!;:#$%^&,."'\][]{6,}$/.test(text);
