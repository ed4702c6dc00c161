import { box, circle, type Shape } from "@/components/Picture";
import { colors, HORIZON, house, line, room, scene, shape, tree } from "./scene";

/** A great tree with a ladder against it. */
export const arboristBg = scene([
	...tree(320, 130),
	...tree(150, 320),
	line(`M196 ${HORIZON + 10}L166 270M220 ${HORIZON + 10}L190 270`, colors.lightBlue, 6),
	line("M193 292h-24M198 324h-24M203 356h-24M208 388h-24M213 420h-24", colors.lightBlue, 5),
]);

/** A house that still shows its beams, under a crane. */
export const constructionBg = scene([
	line(
		`M322 ${HORIZON + 10}V130M302 ${HORIZON + 10}V130M302 170l20 30-20 30 20 30-20 30 20 30-20 30 20 30`,
		colors.copper,
		5,
	),
	line("M352 132H96M312 96l-150 36M312 96l40 36M312 96v36", colors.copper, 5),
	line("M130 132v74", colors.lightBlue, 3),
	shape(box(98, 206, 64, 14, 2), colors.rust),
	line(
		`M52 ${HORIZON + 6}V330h170v${HORIZON - 324}M40 334l97-72 97 72M94 330v120M137 264v186M180 330v120`,
		colors.lightBlue,
		8,
	),
]);

/** Power for the street, from mast to mast. */
export const electricalBg = scene([
	...house(236, 104, 74),
	line(`M96 ${HORIZON + 10}V150M52 190h88M62 230h68`, colors.rust, 10),
	line("M56 178v12M136 178v12M66 218v12M126 218v12", colors.lightBlue, 7),
	line(
		"M56 178C150 250 280 250 400 190M136 178c70 50 170 60 264 20M126 218c60 80 110 110 160 128",
		colors.lightBlue,
		3,
	),
	shape("M318 92l-46 70h30l-14 54 52-74h-32z", colors.copper),
]);

/** A house with a toolbox before it. */
export const handymanBg = scene(
	[...tree(52, 170), ...house(112, 190, 150)],
	[
		line("M66 520v-16a10 10 0 0 1 10-10h52a10 10 0 0 1 10 10v16", colors.lightBlue, 8),
		shape(box(36, 516, 132, 66, 8), colors.copper),
		shape(box(36, 538, 132, 8), colors.rust),
		shape(box(92, 530, 20, 24, 3), colors.lightBlue),
	],
);

/** A wall with the unit that keeps the house cool. */
export const hvacBg = scene(
	[...house(40, 230, 176), ...tree(344, 150)],
	[
		shape(box(196, 420, 136, 112, 10), colors.lightBlue),
		shape(circle(250, 476, 42), colors.darkBlue),
		shape(
			"M250 476c-8-18-4-32 8-36 6 14 2 28-8 36c18-8 32-4 36 8-14 6-28 2-36-8c8 18 4 32-8 36-6-14-2-28 8-36c-18 8-32 4-36-8 14-6 28-2 36 8z",
			colors.lightBlue,
		),
		line("M306 444h12M306 460h12M306 476h12M306 492h12M306 508h12", colors.darkBlue, 5),
		shape(box(204, 532, 16, 10), colors.navy),
		shape(box(308, 532, 16, 10), colors.navy),
	],
);

/** A path between hedges and trees. */
export const landscapingBg = scene(
	[...tree(64, 250), ...tree(330, 210), ...house(150, 100, 70)],
	[
		shape("M186 456h28l134 388H52z", colors.darkBlue),
		shape("M172 462c-22-14-44 0-48 14-24-2-40 12-40 30-26 0-42 18-40 40h96z", colors.green),
		shape("M228 462c22-14 44 0 48 14 24-2 40 12 40 30 26 0 42 18 40 40h-96z", colors.green),
	],
);

/** A mower on its way over the lawn. */
export const lawnCareBg = scene(
	[...house(34, 120, 86), ...tree(330, 190)],
	[
		shape("M0 470c120-16 270-14 390 6v110c-120-40-270-42-390-10z", colors.darkGreen),
		line("M292 390l-74 108", colors.lightBlue, 8),
		line("M280 386l26 10", colors.lightBlue, 10),
		shape("M104 500a26 26 0 0 1 26-26h54l40 30v24H104z", colors.copper),
		shape(box(134, 456, 40, 22, 5), colors.rust),
		shape(circle(122, 530, 17), colors.navy),
		shape(circle(210, 530, 17), colors.navy),
		shape(circle(122, 530, 6), colors.lightBlue),
		shape(circle(210, 530, 6), colors.lightBlue),
	],
);

/** A wall that is half its new colour. */
export const paintingBg = room(
	colors.lightBlue,
	[
		shape("M0 0h196v206h26v60h-30v84h34v50h-26v70H0z", colors.copper),
		shape(box(262, 200, 84, 120, 4), colors.darkBlue),
		line("M304 200v120M262 260h84", colors.lightBlue, 5),
	],
	[
		shape(box(150, 300, 96, 34, 10), colors.rust),
		line("M246 317h24v42h-66v34", colors.navy, 7),
		line("M204 396v96", colors.navy, 15),
	],
);

/** Pipes on a wall, and a tap that drips no more. */
export const plumbingBg = room(colors.mediumBlue, [
	line(
		"M-10 170h150a24 24 0 0 1 24 24v290M400 150H270a24 24 0 0 0-24 24v300",
		colors.lightBlue,
		30,
	),
	line("M-10 162h150a32 32 0 0 1 32 32v290", colors.blue, 5),
	shape(box(138, 250, 52, 22, 5), colors.copper),
	shape(box(220, 330, 52, 22, 5), colors.copper),
	shape(box(60, 144, 22, 52, 5), colors.copper),
	line("M246 230h80a20 20 0 0 1 20 20v36", colors.lightBlue, 22),
	line("M304 226v-26M280 198h48", colors.copper, 10),
	shape("M346 316c-10 14-15 22-15 30a15 15 0 0 0 30 0c0-8-5-16-15-30z", colors.lightBlue),
]);

/** A drive, clean where the jet has been. */
export const pressureWashingBg = scene(
	[...house(170, 180, 140), ...tree(70, 180)],
	[
		shape("M210 456h110l122 388H-50z", colors.mediumBlue),
		shape("M210 456h52l-32 388H-50z", colors.blue),
		line("M20 470l96 52", colors.copper, 14),
		line("M116 522l34 18", colors.navy, 8),
		shape("M148 536l110 24-10 40-104-54z", colors.lightBlue),
	],
);

/** A bright room with a bucket in it. */
export const resCleaningBg = room(
	colors.mediumBlue,
	[
		shape(box(64, 140, 170, 190, 6), colors.lightBlue),
		shape(box(76, 152, 68, 166), colors.darkBlue),
		shape(box(154, 152, 68, 166), colors.darkBlue),
		shape(circle(188, 236, 26), colors.copper),
		shape(box(50, 330, 198, 12, 4), colors.lightBlue),
		line("M322 130l-26 250", colors.rust, 9),
	],
	[
		shape("M268 376h52l18 96h-90z", colors.copper),
		line("M268 396l-8 74M286 396l-4 74M304 396l4 74", colors.rust, 4),
		line("M86 440c4-50 92-50 96 0", colors.lightBlue, 5),
		shape("M78 438h112l-14 88H92z", colors.blue),
		shape(circle(104, 434, 14), colors.lightBlue),
		shape(circle(130, 428, 19), colors.lightBlue),
		shape(circle(160, 433, 15), colors.lightBlue),
	],
);

/** A high window, clear where the blade has passed. */
export const windowWashingBg = room(colors.darkBlue, [
	shape(box(40, 70, 146, 360, 4), colors.blue),
	shape(box(204, 70, 146, 360, 4), colors.blue),
	shape("M40 70h146v170c-50 26-96 30-146 14z", colors.lightBlue),
	line("M64 110l40-26M64 146l86-58", colors.blue, 6),
	line("M228 130l40-26M228 166l86-58", colors.mediumBlue, 6),
	line("M48 260c48 14 92 10 132-12", colors.navy, 11),
	line("M114 262l34 116", colors.copper, 10),
	shape(box(28, 430, 334, 16, 4), colors.lightBlue),
]);

/** A street where many kinds of work wait. */
export const generalizedBg: Shape[] = scene([
	...tree(200, 160),
	...house(26, 130, 96),
	...house(226, 134, 120),
	...tree(12, 110),
	...tree(378, 140),
]);
