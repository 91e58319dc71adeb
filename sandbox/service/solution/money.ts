export const toCents = (yuan: number) => Math.round(yuan * 100) / 100 || 0;

export const sumOf = (amounts: number[]) => toCents(amounts.reduce((sum, amount) => sum + amount, 0));
