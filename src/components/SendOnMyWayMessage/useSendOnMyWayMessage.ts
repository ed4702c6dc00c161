import { useMutation } from "@apollo/client/react";
import { SEND_ON_MY_WAY_MESSAGE } from "@/components/AddressActions";
import { submitMessage } from "@/graphql/submit";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { recordEvent, SMS_SENT } from "@/utils/analytics";

interface OnMyWayMessage {
	message: string;
	contactIds: string[] | undefined;
}

/** Rejects as `submitMessage` does. */
export function useSendOnMyWayMessage({ appointmentId }: { appointmentId: string }) {
	const [send] = useMutation(SEND_ON_MY_WAY_MESSAGE);
	const [handleSubmit, loading] = useOneAtATime(({ message, contactIds }: OnMyWayMessage) => {
		recordEvent({
			name: SMS_SENT,
			customAttributes: {
				interaction: "Send On My Way Message via SMS",
				source: "Send On My Way Message",
			},
		});
		return submitMessage(() => send({ variables: { message, appointmentId, contactIds } }));
	});
	return { loading, handleSubmit };
}
