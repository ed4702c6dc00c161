import type { Domain } from "../../core/types";

export const fields: Domain["fields"] = {
	Property: { street: (property) => property.address.street1 },
};
export const search: Domain["search"] = {
	Property: ({ name, address }) =>
		[name, address.street, address.city, address.postalCode].join(" "),
};
