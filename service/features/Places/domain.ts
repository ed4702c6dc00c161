import { HttpError } from "../../core/errors";
import type { Domain, RestCall } from "../../core/types";

interface Place {
	streetNumber: string;
	street: string;
	city: string;
	province: string;
	country: string;
	postalCode: string;
	location: { lat: number; lng: number };
}

/** The addresses that a search can find. A place's id contains its position here. */
const places: Place[] = [
	{
		streetNumber: "1425",
		street: "Harrison Boulevard",
		city: "Boise",
		province: "Idaho",
		country: "United States",
		postalCode: "83702",
		location: { lat: 43.632, lng: -116.209 },
	},
	{
		streetNumber: "1425",
		street: "Idaho Street",
		city: "Boise",
		province: "Idaho",
		country: "United States",
		postalCode: "83702",
		location: { lat: 43.619, lng: -116.209 },
	},
	{
		streetNumber: "812",
		street: "8th Street",
		city: "Boise",
		province: "Idaho",
		country: "United States",
		postalCode: "83702",
		location: { lat: 43.621, lng: -116.201 },
	},
	{
		streetNumber: "15",
		street: "36th Street",
		city: "Garden City",
		province: "Idaho",
		country: "United States",
		postalCode: "83714",
		location: { lat: 43.628, lng: -116.245 },
	},
	{
		streetNumber: "742",
		street: "Lakeshore Boulevard",
		city: "Kelowna",
		province: "British Columbia",
		country: "Canada",
		postalCode: "V1Y 1X3",
		location: { lat: 49.887, lng: -119.496 },
	},
	{
		streetNumber: "1600",
		street: "Harbor Way",
		city: "Richmond",
		province: "California",
		country: "United States",
		postalCode: "94804",
		location: { lat: 37.926, lng: -122.36 },
	},
	{
		streetNumber: "12",
		street: "Orchard Lane",
		city: "Guildford",
		province: "England",
		country: "United Kingdom",
		postalCode: "GU1 3XY",
		location: { lat: 51.236, lng: -0.57 },
	},
];

function requireSignedIn({ context }: RestCall): void {
	if (!context) throw new HttpError(401, { status: "REQUEST_DENIED" });
}

const descriptionOf = ({ streetNumber, street, city, province, country }: Place): string =>
	`${streetNumber} ${street}, ${city}, ${province}, ${country}`;

/** A part of an address, as the provider names it. */
const addressComponent = (type: string, name: string) => ({
	long_name: name,
	short_name: name,
	types: [type],
});

const addressComponentsOf = (place: Place) => [
	addressComponent("street_number", place.streetNumber),
	addressComponent("route", place.street),
	addressComponent(place.country === "United Kingdom" ? "postal_town" : "locality", place.city),
	addressComponent("administrative_area_level_1", place.province),
	addressComponent("country", place.country),
	addressComponent("postal_code", place.postalCode),
];

/** Simulates the provider of places: suggestions, and the details of one place. */
export const rest: Domain["rest"] = {
	"GET /deprecated_google_proxy/place/autocomplete/json": (call) => {
		requireSignedIn(call);
		const input = (call.query.get("input") ?? "").toLowerCase();
		const words = input.split(/[\s,]+/).filter(Boolean);
		if (!words.length) return { predictions: [], status: "ZERO_RESULTS" };
		const predictions = places
			.map((place, index) => ({ description: descriptionOf(place), place_id: `place-${index}` }))
			.filter(({ description }) => words.every((word) => description.toLowerCase().includes(word)));
		return { predictions, status: predictions.length ? "OK" : "ZERO_RESULTS" };
	},
	"GET /deprecated_google_proxy/place/details/json": (call) => {
		requireSignedIn(call);
		const placeId = call.query.get("place_id") ?? call.query.get("placeid") ?? "";
		const place = places[Number(placeId.replace("place-", ""))];
		if (!place) return { status: "NOT_FOUND" };
		return {
			status: "OK",
			result: {
				place_id: placeId,
				geometry: { location: place.location },
				address_components: addressComponentsOf(place),
			},
		};
	},
};
