import { View } from "react-native";
import { GalleryPage, Sample } from "../galleryParts";
import { IconButton } from "../IconButton";
import { Button } from "./Button";
import type { ButtonType, ButtonVariation } from "./types";

const variations: ButtonVariation[] = ["work", "learning", "destructive", "cancel"];
const types: ButtonType[] = ["primary", "secondary", "tertiary"];
const rowStyle = { flexDirection: "row", gap: 8 } as const;
const equalWidthStyle = { flex: 1 };

const Buttons = () => (
	<GalleryPage>
		{variations.flatMap((variation) =>
			types.map((type) => (
				<Sample key={variation + type} title={`${variation}, ${type}`}>
					<Button label="Complete Visit" variation={variation} type={type} />
					<Button label="With an icon" icon="timer" variation={variation} type={type} />
					<View style={rowStyle}>
						<View style={equalWidthStyle}>
							<Button label="Disabled" disabled variation={variation} type={type} />
						</View>
						<View style={equalWidthStyle}>
							<Button label="Loading" loading variation={variation} type={type} />
						</View>
						<Button
							icon="more"
							accessibilityLabel="More"
							fullWidth={false}
							variation={variation}
							type={type}
						/>
					</View>
				</Sample>
			)),
		)}
		<Sample title="small">
			<Button label="Create" size="small" fullWidth={false} />
			<Button label="Directions" size="small" variation="cancel" />
			<Button label="Joining a Team?" size="small" type="tertiary" />
		</Sample>
		<Sample title="A label that wraps">
			<View style={rowStyle}>
				<View style={equalWidthStyle}>
					<Button label="Programar la próxima visita" type="secondary" />
				</View>
				<View style={equalWidthStyle}>
					<Button label="Completar" />
				</View>
			</View>
		</Sample>
		<Sample title="IconButton" row>
			<IconButton name="phone" color="heading" accessibilityLabel="Call" />
			<IconButton name="sms2" color="heading" accessibilityLabel="Message" />
			<IconButton name="sparkles" color="heading" accessibilityLabel="Assistant" />
			<IconButton name="trash" color="destructive" accessibilityLabel="Delete" />
		</Sample>
	</GalleryPage>
);

export default { title: "Button", Page: Buttons };
