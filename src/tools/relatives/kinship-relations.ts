/** The ten steps that a chain of relatives is made of, in the order of their buttons. */
import texts from '#texts/tools/relatives';

export const relationGroups = ['elder', 'peer', 'junior', 'spouse'] as const;

export type RelationGroup = (typeof relationGroups)[number];
export type RelationKey = keyof typeof texts.relations;
export type KinshipRelation = {key: RelationKey; label: string; group: RelationGroup};

/** English initials; before a brother or a sister, `o` is for the older one and `l` for the little one. */
const keysByGroup: Record<RelationGroup, RelationKey[]> = {
  elder: ['f', 'm'],
  peer: ['ob', 'lb', 'os', 'ls'],
  junior: ['s', 'd'],
  spouse: ['h', 'w'],
};

export const kinshipRelations: readonly KinshipRelation[] = relationGroups.flatMap((group) =>
  keysByGroup[group].map((key) => ({key, label: texts.relations[key], group})),
);
