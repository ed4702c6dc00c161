import { useIntl } from "react-intl";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { Banner, showToast } from "@/tessaline";
import { useBriskoPaymentsEnabledStatusUpdate } from "../../../../hooks/useBriskoPaymentsEnabledStatusUpdate";
import { usePaymentsAccountChange } from "../../../../hooks/usePaymentsAccountChange";
import { messages } from "./messages";

interface Props {
	setError: (hasError: boolean) => void;
	/** The current state isn't known yet. */
	loading: boolean;
}

export function EnableBriskoPaymentsBanner({ setError, loading }: Props) {
	const { formatMessage } = useIntl();
	const { handleBriskoPaymentsEnabledStatusUpdate } = useBriskoPaymentsEnabledStatusUpdate();
	const runAccountChange = usePaymentsAccountChange((error) => setError(Boolean(error)));
	const [enable] = useOneAtATime(() =>
		runAccountChange(async () => {
			await handleBriskoPaymentsEnabledStatusUpdate(true);
			showToast({
				message: formatMessage(messages.enableBriskoPaymentsSuccessMessage),
				bottomTabsVisible: false,
			});
		}),
	);
	return (
		<Banner
			type="notice"
			text={formatMessage(messages.enableBriskoPaymentsBannerDescription)}
			action={{
				label: formatMessage(messages.enableBriskoPaymentsBannerLabel),
				onPress: () => {
					if (!loading) void enable();
				},
			}}
		/>
	);
}
