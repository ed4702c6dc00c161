import { type PropsWithChildren, useState } from "react";
import { TessalineContext, type TessalineContextValue, useTessalineContext } from "../context";
import { GalleryPage, Sample } from "../galleryParts";
import { Text } from "../Text";
import { InputTime } from "./InputTime";
import type { InputTimeProps } from "./types";

const instant = new Date("2026-05-14T17:30:00Z");

function Settings({
	children,
	...changedSettings
}: PropsWithChildren<Partial<TessalineContextValue>>) {
	const settings = useTessalineContext();
	return (
		<TessalineContext value={{ ...settings, ...changedSettings }}>{children}</TessalineContext>
	);
}

function TimeWithValue(props: InputTimeProps) {
	const [value, setValue] = useState<Date | null | undefined>(instant);
	return (
		<>
			<InputTime {...props} value={value} onChange={setValue} />
			<Text level="textSupporting">{`value: ${value?.toISOString() ?? String(value)}`}</Text>
		</>
	);
}

function Page() {
	return (
		<GalleryPage>
			<Sample title="12 hours, in Denver">
				<Settings timeFormat="h:mm a" timeZone="America/Denver">
					<TimeWithValue placeholder="Start time" />
				</Settings>
			</Sample>
			<Sample title="24 hours, the same instant in Kathmandu">
				<Settings timeFormat="HH:mm" timeZone="Asia/Kathmandu">
					<TimeWithValue placeholder="Start time" type="granular" />
				</Settings>
			</Sample>
			<Sample title="Empty, with a text for it, invalid, disabled">
				<InputTime />
				<InputTime placeholder="Start time" emptyValueLabel="Anytime" />
				<InputTime invalid="Choose a time" showIcon={false} />
				<InputTime value={instant} disabled />
			</Sample>
		</GalleryPage>
	);
}

export default { title: "InputTime", Page };
