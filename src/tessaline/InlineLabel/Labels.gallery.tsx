import { GalleryPage, Sample } from "../galleryParts";
import { StatusLabel } from "../StatusLabel";
import { InlineLabel } from "./InlineLabel";
import type { InlineLabelColor, InlineLabelProps } from "./types";

const colors: InlineLabelColor[] = [
	"greyBlue",
	"red",
	"orange",
	"green",
	"blue",
	"navy",
	"yellow",
	"lime",
	"purple",
	"pink",
	"teal",
	"yellowGreen",
	"blueDark",
	"lightBlue",
	"indigo",
];
const sizes: NonNullable<InlineLabelProps["size"]>[] = [
	"smaller",
	"small",
	"default",
	"large",
	"larger",
];

const Labels = () => (
	<GalleryPage>
		<Sample title="StatusLabel">
			<StatusLabel alignment="start" text="Active" status="informative" />
			<StatusLabel alignment="start" text="Past Due" status="critical" />
			<StatusLabel alignment="start" text="Awaiting Response" status="warning" />
			<StatusLabel alignment="start" text="Approved" />
			<StatusLabel text="Draft, at the end" status="inactive" />
		</Sample>
		<Sample title="InlineLabel: colours" row>
			{colors.map((color) => (
				<InlineLabel key={color} color={color} transform="none">
					{color}
				</InlineLabel>
			))}
		</Sample>
		<Sample title="InlineLabel: sizes">
			{sizes.map((size) => (
				<InlineLabel key={size} size={size} color="lightBlue" transform="none">
					{size}
				</InlineLabel>
			))}
			<InlineLabel>upper case</InlineLabel>
		</Sample>
	</GalleryPage>
);

export default { title: "Labels", Page: Labels };
