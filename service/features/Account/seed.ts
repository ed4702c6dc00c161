import type { Seed } from "../../core/types";

export const seed: Seed["seed"] = (db) => {
	db.create("Account", { name: "Greenfield Lawn & Garden" }, "greenfield");
};
