/*
 * Offers three lookups over the world's places: text to suggestions, id to position, and position
 * to the nearest address. The id in a suggestion is the one that the second route takes, so a
 * client can go from typed text to coordinates.
 */
import type { FastifyInstance } from 'fastify';
import type { Backend } from '../Backend';
import type { Place } from '../world/Place';

const positionOf = ({ details }: Place) => {
  const [latitude = 0, longitude = 0] = details.location.split(',').map(Number);
  return { latitude, longitude };
};

const addressOf = ({ details: { name, description } }: Place) => [name, description].filter(Boolean).join(', ');

/** Answers like the services that find places and addresses, but knows only places with the operator's chargers. */
export const addPlaces = (server: FastifyInstance, backend: Backend): void => {
  // Fastify reads a double colon as a literal one, so the address is /v1/places:autocomplete.
  server.post<{ Body: { input: string } }>('/v1/places::autocomplete', async ({ body: { input } }) => {
    const suggestions = [...backend.world.places.values()]
      .filter((place) => input && addressOf(place).toLowerCase().includes(input.toLowerCase()))
      .slice(0, 5)
      .map((place) => ({ placePrediction: { placeId: String(place.details.id), text: { text: addressOf(place) } } }));
    // Without a match, or with empty input, the suggestions key is absent instead of holding an
    // empty list.
    return suggestions.length > 0 ? { suggestions } : {};
  });

  server.get<{ Params: { id: string } }>('/v1/places/:id', async ({ params: { id } }, reply) => {
    const place = backend.world.places.get(Number(id));
    return place ? { location: positionOf(place) } : reply.code(404).send({ error: { status: 'NOT_FOUND' } });
  });

  server.get<{ Querystring: { latlng: string } }>('/maps/api/geocode/json', async ({ query: { latlng } }) => {
    const [latitude = 0, longitude = 0] = latlng.split(',').map(Number);
    const distanceOf = (place: Place) => {
      const position = positionOf(place);
      // Serves for ranking only, in degrees: 0.01 of longitude counts as 0.006.
      return Math.hypot(position.latitude - latitude, (position.longitude - longitude) * 0.6);
    };
    // There is no limit on distance, so the nearest place answers however far away it is. Without
    // places the results are empty.
    const places = [...backend.world.places.values()].sort((one, other) => distanceOf(one) - distanceOf(other));
    return { results: places.slice(0, 1).map((place) => ({ formatted_address: place.details.description })) };
  });
};
