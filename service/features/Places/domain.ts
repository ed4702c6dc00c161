import { HttpError } from "../../core/errors";
import type { Domain, RestCall } from "../../core/types";

const places = [
	["1425", "Harrison Boulevard", "Boise", "Idaho", "United States", "83702", 43.632, -116.209],
	["1425", "Idaho Street", "Boise", "Idaho", "United States", "83702", 43.619, -116.209],
	["812", "8th Street", "Boise", "Idaho", "United States", "83702", 43.621, -116.201],
	["15", "36th Street", "Garden City", "Idaho", "United States", "83714", 43.628, -116.245],
	[
		"742",
		"Lakeshore Boulevard",
		"Kelowna",
		"British Columbia",
		"Canada",
		"V1Y 1X3",
		49.887,
		-119.496,
	],
	["1600", "Harbor Way", "Richmond", "California", "United States", "94804", 37.926, -122.36],
	["12", "Orchard Lane", "Guildford", "England", "United Kingdom", "GU1 3XY", 51.236, -0.57],
] as const;

const signedIn = ({ context }: RestCall) => {
	if (!context) throw new HttpError(401, { status: "REQUEST_DENIED" });
};
const kinds = [
	"street_number",
	"route",
	"locality",
	"administrative_area_level_1",
	"country",
	"postal_code",
];

/** Simulates the provider of places: suggestions, and the details of one place. */
export const rest: Domain["rest"] = {
	"GET /deprecated_google_proxy/place/autocomplete/json": (call) => {
		signedIn(call);
		const words = (call.query.get("input") ?? "")
			.toLowerCase()
			.split(/[\s,]+/)
			.filter(Boolean);
		const predictions = places.flatMap((place, at) => {
			const [number, route, city, province, country] = place;
			const description = `${number} ${route}, ${city}, ${province}, ${country}`;
			const fits = words.length && words.every((w) => description.toLowerCase().includes(w));
			return fits ? [{ description, place_id: `place-${at}` }] : [];
		});
		return { predictions, status: predictions.length ? "OK" : "ZERO_RESULTS" };
	},
	"GET /deprecated_google_proxy/place/details/json": (call) => {
		signedIn(call);
		const id = call.query.get("place_id") ?? call.query.get("placeid") ?? "";
		const place = places[Number(id.replace("place-", ""))];
		if (!place) return { status: "NOT_FOUND" };
		const names = place.slice(0, 6).map(String);
		const [lat, lng] = place.slice(6);
		return {
			status: "OK",
			result: {
				place_id: id,
				geometry: { location: { lat, lng } },
				address_components: names.map((long_name, at) => ({
					long_name,
					short_name: long_name,
					types: [
						place[4] === "United Kingdom" && kinds[at] === "locality" ? "postal_town" : kinds[at],
					],
				})),
			},
		};
	},
};
