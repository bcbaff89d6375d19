/** Tells the booking pages about the consent and gives them a way to report the booking. */
export const createBookingPageScript = (mayTrack: boolean): string => `
document.cookie = "vmxcc=${mayTrack ? 7 : 0}; expires=Sun, 1 Jan 2029 00:00:00 UTC; path=/";
window.returnBookingData = function (data) { window.ReactNativeWebView.postMessage(data); };`;
