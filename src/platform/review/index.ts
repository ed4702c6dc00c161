import * as StoreReview from "expo-store-review";
import { recordError } from "@/utils/logging";
import type { Review } from "./types";

export const review: Review = {
	async request() {
		try {
			if (!(await StoreReview.isAvailableAsync())) return false;
			await StoreReview.requestReview();
			return true;
		} catch (error) {
			recordError(error);
			return false;
		}
	},
};
