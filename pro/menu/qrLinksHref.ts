/** The professional's QR codes and booking link. */
export const QR_LINKS_HREF = '/pro-espace/qr-liens';
