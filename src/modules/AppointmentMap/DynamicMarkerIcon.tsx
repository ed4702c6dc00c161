/*
 * Draws a map pin as SVG, with its label beside it if there is room. The marker and the flags for
 * focus and team view pass down unchanged, and each level picks its part from them: the outline,
 * the colour, the content and, on wide pins, a second disc. Sizes come from `markerSize`, which
 * `AppointmentMap` also uses to anchor pins and to find room for labels, so the drawing has to
 * stay within them.
 */
import { memo } from "react";
import { View } from "react-native";
import { Circle, G, Path, Svg, Text as SvgText } from "react-native-svg";
import { tokens as shared, type Tokens, useTessalineTheme } from "@/tessaline";
import { getSecondaryStringProps, getSecondaryValue } from "./assigneeInitials";
import {
	hasSeveralAppointments,
	heightOf,
	isWide,
	LABEL_GAP,
	labelWidthOf,
	widthOf,
} from "./markerSize";
import type { MapMarker } from "./types";

interface Props {
	marker: MapMarker;
	/** The pin is selected. */
	isFocused: boolean;
	/** The map shows several people's appointments, so each pin shows whose it is. */
	isTeamView: boolean;
}

const colorsByType: Record<string, { fill: keyof Tokens; secondDisc: keyof Tokens }> = {
	visit: { fill: "color-green", secondDisc: "color-green--dark" },
	assessment: { fill: "color-indigo", secondDisc: "color-indigo--dark" },
	task: { fill: "color-navy", secondDisc: "color-navy--dark" },
};

/**
 * The first match wins: a completed visit is greyBlue rather than green, and dark once it is
 * focused. A type without an entry also ends up greyBlue.
 */
function fillOf(marker: MapMarker, isFocused: boolean): keyof Tokens {
	// The dark colour of all selected elements.
	if (isFocused) return "color-heading";
	if (marker.isComplete || hasSeveralAppointments(marker)) return "color-greyBlue";
	return colorsByType[marker.type]?.fill ?? "color-greyBlue";
}

/** Icons for pins without initials, so that the type isn't shown by colour alone. */
const iconPaths: Record<string, string> = {
	visit: "M10.5 17 L17 11 L23.5 17 M12.5 16 V23 H21.5 V16",
	assessment: "M16 11.5 A4.5 4.5 0 1 0 16 20.5 A4.5 4.5 0 1 0 16 11.5 M19.5 19.5 L23 23",
	task: "M12 13 H22 M12 17 H22 M12 21 H18",
};
const tickPath = "M11.5 17.5 L15.5 21.5 L22.5 13";
const clockPath = "M17 12 V17.5 L20.5 19.5";

/** A disc whose lower right quarter ends in the pin's tip. */
function createPinPath(size: number): string {
	const center = size / 2;
	const radius = size / 2 - 2;
	const edge = size - 2;
	return `M${center} ${edge} A${radius} ${radius} 0 1 1 ${edge} ${center} V${edge} Z`;
}
const widePinPath = "M17 2 H43 A15 15 0 0 1 58 17 V32 H17 A15 15 0 0 1 17 2 Z";

/**
 * SVG places text by its baseline, so `y` is lowered by 0.36 of the size to centre the characters:
 * size 14 at y 17 puts the baseline at 22.04.
 */
function PinText({
	x,
	y,
	size = 14,
	children,
}: {
	x: number;
	y: number;
	size?: number;
	children: string;
}) {
	return (
		<SvgText
			x={x}
			y={y + size * 0.36}
			textAnchor="middle"
			fontSize={size}
			fontFamily={shared["typography--fontFamily-normal"]}
			fontWeight="bold"
			fill="white"
		>
			{children}
		</SvgText>
	);
}

const PinIcon = ({ path }: { path: string }) => (
	<Path
		d={path}
		stroke="white"
		strokeWidth={2.5}
		fill="none"
		strokeLinecap="round"
		strokeLinejoin="round"
	/>
);

/**
 * The order of the cases decides what a pin shows. A group of three shows "3" even if it is
 * focused or complete, and a completed appointment shows its tick even if it is unscheduled.
 */
function PinContent({ marker, isFocused, isTeamView }: Props) {
	const middle = heightOf(isFocused) / 2;
	const [firstInitials = ""] = marker.initialsOfAssignees;
	if (hasSeveralAppointments(marker))
		return (
			<PinText x={middle} y={middle}>
				{String(marker.appointmentIds.length)}
			</PinText>
		);
	// Returning here also keeps focused pins away from the icons below, whose paths have fixed
	// coordinates around x 17 and don't follow `middle`.
	if (isFocused) return <Circle cx={middle} cy={middle} r={6} fill="white" />;
	if (marker.isComplete) return <PinIcon path={tickPath} />;
	if (marker.isUnscheduled) return <PinIcon path={clockPath} />;
	// Outside the team view, initials appear just on wide pins, where the second disc needs the
	// first person beside it.
	if (firstInitials && (isTeamView || isWide(marker, isFocused)))
		return (
			<PinText x={middle} y={middle}>
				{firstInitials}
			</PinText>
		);
	const typePath = iconPaths[marker.type];
	return typePath ? <PinIcon path={typePath} /> : null;
}

function SecondDisc({ marker, color }: { marker: MapMarker; color: string }) {
	// The tick is drawn around x 17, so moving it by 26 centres it at 43, where the disc would be.
	if (marker.isComplete)
		return (
			<G x={26}>
				<Path d={tickPath} stroke="white" strokeWidth={2.5} fill="none" strokeLinecap="round" />
			</G>
		);
	// With "MT" and "DW" the disc reads "DW" in size 12. With twelve people it reads "+11", in
	// size 10 to fit.
	const { secondaryString, fontSize } = getSecondaryStringProps(
		getSecondaryValue(marker.initialsOfAssignees),
	);
	return (
		<>
			<Circle cx={43} cy={17} r={12} fill={color} />
			<PinText x={43} y={17} size={fontSize}>
				{secondaryString}
			</PinText>
		</>
	);
}

/** The pin without its label. */
export function CustomPin(props: Props) {
	const { marker, isFocused } = props;
	const { tokens } = useTessalineTheme();
	const height = heightOf(isFocused);
	const width = widthOf(marker, isFocused);
	// Reserved time, e.g. for a drive, has a position but no pin.
	if (marker.type === "buffer") return <View style={{ width, height }} />;
	const fill = String(tokens[fillOf(marker, isFocused)]);
	// Decides both the outline and the second disc, which must go together: the disc's centre at x
	// 43 is the centre of the wide outline's round right end.
	const hasSecondDisc = isWide(marker, isFocused);
	const secondDiscColor = colorsByType[marker.type]?.secondDisc ?? "color-greyBlue";
	return (
		<Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
			<Path
				d={hasSecondDisc ? widePinPath : createPinPath(height)}
				fill={fill}
				stroke="white"
				strokeWidth={3}
			/>
			{hasSecondDisc ? (
				<SecondDisc marker={marker} color={String(tokens[secondDiscColor])} />
			) : null}
			<PinContent {...props} />
		</Svg>
	);
}

/** A pin with a label that is readable on any background. */
export const DynamicMarkerIcon = memo(function DynamicMarkerIcon({
	hasLabel,
	...props
}: Props & {
	/** False if other pins are too close. */
	hasLabel: boolean;
}) {
	const { marker, isFocused } = props;
	const { tokens } = useTessalineTheme();
	const height = heightOf(isFocused);
	// Shared by both copies of the label so that they coincide. The x of 2 leaves room for the
	// half of the 4 wide outline that lies outside the letters.
	const textProps = {
		x: 2,
		y: height / 2 + 5,
		fontSize: tokens["typography--fontSize-small"],
		fontFamily: tokens["typography--fontFamily-normal"],
		fontWeight: 600,
	} as const;
	if (!hasLabel) return <CustomPin {...props} />;
	// Later elements cover earlier ones in SVG, so the white outline comes first and the dark text
	// on top of it.
	return (
		<View style={{ flexDirection: "row", alignItems: "center" }}>
			<CustomPin {...props} />
			<View style={{ paddingLeft: LABEL_GAP }}>
				<Svg width={labelWidthOf(marker)} height={height}>
					<SvgText
						{...textProps}
						stroke="white"
						strokeWidth={4}
						strokeLinejoin="round"
						fill="white"
					>
						{marker.label}
					</SvgText>
					<SvgText {...textProps} fill={tokens["color-heading"]}>
						{marker.label}
					</SvgText>
				</Svg>
			</View>
		</View>
	);
});
