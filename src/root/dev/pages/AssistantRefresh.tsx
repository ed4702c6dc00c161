import { CommonActions, type NavigationState, type PartialState } from "@react-navigation/native";
import { useState } from "react";
import { navigationRef } from "@/navigation/routes";
import { Button, Content, Text } from "@/tessaline";

type State = NavigationState | PartialState<NavigationState>;
type Route = State["routes"][number];

/** The open screen, and those around it. */
const openRoutes = (state: State | undefined): Route[] => {
	const route = state?.routes[state.index ?? state.routes.length - 1];
	return route ? [route, ...openRoutes(route.state)] : [];
};

/** Does to the open screen what the assistant does after it has changed something there. */
export default function AssistantRefresh() {
	const [told, setTold] = useState("");
	const refresh = () => {
		const routes = openRoutes(navigationRef.getRootState());
		const current = routes.at(-1);
		// A record's screen and the tab that is open in it.
		const concerned = current?.name.endsWith("Tab") ? routes.slice(-2) : routes.slice(-1);
		for (const { key } of concerned)
			navigationRef.dispatch({
				...CommonActions.setParams({ _refresh: Date.now() }),
				source: key,
			});
		setTold(concerned.map(({ name }) => name).join(", "));
	};
	return (
		<Content>
			<Button label="Refresh the open screen" onPress={refresh} />
			{told ? <Text>Told {told}</Text> : null}
		</Content>
	);
}
