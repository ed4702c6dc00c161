import type { Seed } from "../../core/types";
import { createSampleProducts } from "./sampleCatalogue";

export const seed: Seed["seed"] = (db, { business }) => {
	if (!business.settings.empty) createSampleProducts(db);
};
