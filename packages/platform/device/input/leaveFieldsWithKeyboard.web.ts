/** In a browser a field that has the focus can get it again. */
export function leaveFieldsWithKeyboard(): void {}
