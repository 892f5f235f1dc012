import type {
  Coordinates,
  GeoLocation,
  ServerSalon,
  Tressary,
  TRSsGroupedByArea,
} from '@/data/records/salon';

export const mapToGeoLocation = ({ lat, lon }: Coordinates): GeoLocation => ({
  lat: Number(lat),
  long: Number(lon),
});

export const GetTressarysResponse = {
  mapTressaryResponse(salon: ServerSalon): Tressary {
    const id = salon._id ?? salon.id;
    return {
      _id: id,
      id,
      code: salon.code,
      name: salon.name,
      address: salon.shortAddress,
      geolocation: mapToGeoLocation(salon.coordinates),
      imageUrl: salon.thumb,
      zipcode: salon.zip,
      city: salon.city,
      distance: salon.distance,
      regionId: salon.region_id,
      state: salon.state,
      address1: salon.address1,
      zip: salon.zip,
      neighborhood: salon.neighborhood ?? '',
      thumb: salon.thumb,
      membershipPrices: salon.membershipPrices,
      openingDate: salon.openingDate,
      phone: salon.phone,
      schedulingOpts: salon.schedulingOpts,
      isMiniBar: salon.isMiniBar,
      active: salon.active,
    };
  },

  mapGroupedByArea(groups: unknown): TRSsGroupedByArea {
    if (!groups || typeof groups !== 'object' || Array.isArray(groups)) return {};
    return Object.fromEntries(
      Object.entries(groups as Record<string, ServerSalon[]>).map(([area, salons]) => [
        area,
        salons.map(GetTressarysResponse.mapTressaryResponse),
      ]),
    );
  },
};

export const GetClosestTressarysResponse = {
  mapToTressarys: ({ tressarys }: { tressarys: ServerSalon[] }): Tressary[] =>
    tressarys.map((salon) => ({
      ...salon,
      id: salon._id,
      address: salon.shortAddress,
      geolocation: mapToGeoLocation(salon.coordinates),
      imageUrl: salon.thumb,
      zipcode: salon.zip,
      distance: Number(salon.distance),
      neighborhood: salon.neighborhood ?? '',
      regionId: salon.regionId ?? -1,
      phone: '',
    })),
};

export const GetSelectedTressaryResponse = {
  /** Null for a customer who has chosen no salon. */
  map: ({ selectedTRS }: { selectedTRS?: ServerSalon }) =>
    selectedTRS ? GetTressarysResponse.mapTressaryResponse(selectedTRS) : null,
};
