import { useIntl } from "react-intl";
import { TitledDetail } from "@/components/TitledDetail";
import { useArrivalWindowDisplay } from "@/hooks/useArrivalWindowDisplay";
import { showToast } from "@/tessaline";
import { messages } from "./messages";

interface ArrivalWindowPreviewProps {
	startAt: Date;
	/** In minutes. */
	duration: number;
	centered: boolean;
}

/** The client's arrival window. It can't be changed here, and a press says so. */
export function ArrivalWindowPreview({ startAt, duration, centered }: ArrivalWindowPreviewProps) {
	const { formatMessage } = useIntl();
	const arrivalWindow = useArrivalWindowDisplay({
		arrivalWindowCentered: centered,
		duration,
		jobStartTime: startAt,
	});
	return (
		<TitledDetail
			title={formatMessage(messages.title)}
			displayText={formatMessage(messages.arrivalWindowText, { arrivalWindow })}
			onPress={() =>
				showToast({
					message: formatMessage(messages.cannotChangeArrivalWindowToastMessage),
					bottomTabsVisible: true,
				})
			}
		/>
	);
}
