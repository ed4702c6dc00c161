export default {
	"features.Schedule.components.AnytimeSectionFooter.expand": "Expandir",
	"features.Schedule.components.AnytimeSectionFooter.collapse": "Contraer",
	"features.Schedule.components.AnytimeToggleRow.expand": "Expandir",
	"features.Schedule.components.AnytimeToggleRow.collapse": "Contraer",
};
