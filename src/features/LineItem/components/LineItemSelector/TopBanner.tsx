import { useIntl } from "react-intl";
import { Banner } from "@/tessaline";
import { messages } from "./messages";

export function TopBanner({ networkError }: { networkError: boolean }) {
	const { formatMessage } = useIntl();
	return networkError ? <Banner type="error">{formatMessage(messages.networkError)}</Banner> : null;
}
