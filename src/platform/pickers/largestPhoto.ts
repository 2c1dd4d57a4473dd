/** Pixels. A document is still easy to read, and quick to send. */
export const largestPhoto = { maxWidth: 1080, maxHeight: 1400 };

/** Of a picture among chosen documents: a scan stays whole, and a phone's memory can hold it. */
export const largestScan = { maxWidth: 4000, maxHeight: 4000 };

/** Of a profile: it is sent to the phone again at each start. */
export const largestAvatar = { maxWidth: 200, maxHeight: 200 };
