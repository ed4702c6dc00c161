/*
 * Submits a small job form with either a picked client or one typed in on the spot, and prints the
 * result. The Pick and Make buttons set isInline, which remounts the form through its key, while
 * the half-typed client and the id of a created one are held above the form and survive that.
 */
import { NavigationRouteContext } from "@react-navigation/native";
import { useRef, useState } from "react";
import { View } from "react-native";
import {
	formatClientCreateInput,
	InlineClientCreate,
	useInlineClientCreate,
} from "@/features/Client";
import { SelectClientAndProperty, useClientSelect } from "@/modules/SelectClientAndProperty";
import { navigationRef } from "@/navigation/routes";
import { Button, Content, Form, InputText, Text } from "@/tessaline";

type Values = Record<"selectedClient" | "selectedProperty", { id: string } | undefined> & {
	title?: string;
};

function Fields({
	isInline,
	inline,
}: {
	isInline: boolean;
	inline: ReturnType<typeof useInlineClientCreate>;
}) {
	const { selectedClient, loading } = useClientSelect();
	return (
		<>
			<Content>
				<InputText name="title" placeholder="Job title" />
			</Content>
			{isInline && !selectedClient && !loading ? (
				<InlineClientCreate state={inline.state} update={inline.update} />
			) : (
				<SelectClientAndProperty clientRequired={!isInline} propertyRequired={!isInline} />
			)}
		</>
	);
}

/** Choosing or making the client of a new job, until the forms of new work do. */
export default function ClientPicker() {
	// Read once on mount, so the fields below keep the route that was current then.
	const [route] = useState(() => navigationRef.getCurrentRoute());
	const [isInline, setIsInline] = useState(false);
	const [saved, setSaved] = useState("");
	const inline = useInlineClientCreate();
	// Remembers a client that was created, so that submitting again reuses its id instead of
	// creating the client twice.
	const createdId = useRef<string>(undefined);
	return (
		<NavigationRouteContext.Provider value={route as never}>
			<View style={{ height: 700 }}>
				<Content direction="horizontal" childSpacing="small">
					<Button label="Pick" size="small" onPress={() => setIsInline(false)} />
					<Button label="Make" size="small" onPress={() => setIsInline(true)} />
					<Text>{saved}</Text>
				</Content>
				<Form<Values, string>
					key={String(isInline)}
					onSubmit={async ({ title, selectedClient, selectedProperty }) => {
						const picked = selectedClient?.id ?? createdId.current;
						if (!picked) {
							const input = formatClientCreateInput(inline.latest.current);
							createdId.current = (await inline.handleSubmit(input)).data.client.id;
							// Reached only if the creation succeeded. A rejection leaves createdId
							// unset, so the next submit tries again.
							inline.update({ readOnly: true });
						}
						// The title Mow with a new client c7 and no property gives "Mow / c7 / ",
						// as join writes undefined as nothing.
						return [title, picked ?? createdId.current, selectedProperty?.id].join(" / ");
					}}
					onSubmitSuccess={setSaved}
				>
					<Fields isInline={isInline} inline={inline} />
				</Form>
			</View>
		</NavigationRouteContext.Provider>
	);
}
