/** What takes the place where a professional receives away from public view, whole. */
export const noPlace = {
  salon_address_line1: null,
  salon_address_details: null,
  salon_latitude: null,
  salon_longitude: null,
  salon_zone_id: null,
};
