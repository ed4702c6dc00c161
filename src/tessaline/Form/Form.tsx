import type { FieldValues } from "react-hook-form";
import { plain } from "../plain";
import type {
	FormBannerErrors,
	FormBannerMessage,
	FormBodyProps,
	FormMessageProps,
	FormProps,
} from "./types";

export const Form = <Values extends FieldValues, Result = unknown>({
	children,
}: FormProps<Values, Result>) => plain(null, children);
export const FormBody = ({ children }: FormBodyProps) => plain(null, children);
export const FormMask = () => plain("Loading");
export const FormErrorBanner = ({ bannerError }: FormBannerErrors) => plain(bannerError?.title);
export const FormMessageBanner = ({ bannerMessages }: { bannerMessages?: FormBannerMessage[] }) =>
	plain(bannerMessages?.map(({ message }) => message).join(" "));
export const FormMessage = ({ data }: FormMessageProps) => plain(data?.title);
