import { type FormBannerErrors, type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

/** What a form says of a failed save; `title` stands over the service's own words. */
export const getBannerErrors = (error: FormSubmitError, title: string): FormBannerErrors =>
	error.errorType === FormSubmitErrorType.NetworkError
		? { networkError: error.networkErrors || true }
		: { bannerError: { title, messages: Object.values(error.userErrors) } };
