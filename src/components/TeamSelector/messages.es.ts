const id = "components.TeamSelector" as const;
const search = `${id}.components.TeamSearch` as const;
const toggle = `${id}.components.ToggleSelectAll` as const;

export default {
	[`${id}.noResults`]: "Sin resultados",
	[`${search}.searchPlaceholder`]: "Buscar",
	[`${search}.teamSearchA11YLabel`]: "Buscar",
	[`${search}.teamSearchA11YHint`]: "Buscar miembros del equipo",
	[`${toggle}.selectAllTeamMembers`]: "Seleccionar todos",
	[`${toggle}.deselectAllTeamMembers`]: "Quitar selección",
	[`${toggle}.numberOfSelectedUsers`]:
		"{numOfSelectedUsers, plural, one {# seleccionado} other {# seleccionados}}",
};
