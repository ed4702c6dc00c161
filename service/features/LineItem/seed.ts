import type { Seed } from "../../core/types";
import { sowProducts } from "./catalogue";

export const seed: Seed["seed"] = (db, { business }) => {
	if (!business.settings.empty) sowProducts(db);
};
