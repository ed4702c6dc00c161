import type { FormBannerErrors } from "@/tessaline";

/** The banner for a failed save, whatever it failed with. `title` stands above the service's own messages. */
export function getBannerErrors(error: unknown, title: string): FormBannerErrors {
	const { userErrors, networkErrors } = (error ?? {}) as {
		userErrors?: Record<string, string>;
		networkErrors?: string;
	};
	return userErrors
		? { bannerError: { title, messages: Object.values(userErrors) } }
		: { networkError: networkErrors || true };
}
