// Browsers bring everything that the texts need.
export {};
