import { useState } from "react";
import { refreshCurrentView } from "@/features/BriskoAI/voice/routeContext";
import { Button, Content, Text } from "@/tessaline";

/** Does to the open screen what the assistant does after it has changed something there. */
export default function AssistantRefresh() {
	const [told, setTold] = useState("");
	return (
		<Content>
			<Button
				label="Refresh the open screen"
				onPress={async () => setTold((await refreshCurrentView()).join(", "))}
			/>
			{told ? <Text>Told {told}</Text> : null}
		</Content>
	);
}
