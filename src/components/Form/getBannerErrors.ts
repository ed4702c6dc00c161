import { type FormBannerErrors, type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

/** The banner for a failed save. `title` stands above the service's own messages. */
export const getBannerErrors = (error: FormSubmitError, title: string): FormBannerErrors =>
	error.errorType === FormSubmitErrorType.NetworkError
		? { networkError: error.networkErrors || true }
		: { bannerError: { title, messages: Object.values(error.userErrors) } };
