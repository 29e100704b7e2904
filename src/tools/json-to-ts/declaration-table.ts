/** The interfaces of one conversion. Objects of one name share an interface if they are alike, else they are numbered. */
export class DeclarationTable {
  private readonly declarations: string[] = [];
  private readonly takenNames: Set<string>;
  private readonly namesByShape = new Map<string, string>();
  private readonly lastNumbers = new Map<string, number>();

  /** `keptNames` are given to no nested object. */
  constructor(keptNames: string[]) {
    this.takenNames = new Set(keptNames);
  }

  /** Gives the name under which an interface with this body is declared: `Data`, `Data2` and so on. */
  share(wantedName: string, body: string) {
    const shape = `${wantedName} ${body}`;
    let name = this.namesByShape.get(shape);
    if (!name) {
      name = this.takeName(wantedName);
      this.namesByShape.set(shape, name);
      this.add(name, body);
    }
    return name;
  }

  add(name: string, body: string) {
    this.declarations.push(`interface ${name} ${body}`);
  }

  /** An interface is added after those that it uses, but is best read before them. */
  outermostFirst() {
    return this.declarations.toReversed();
  }

  private takeName(wantedName: string) {
    let name = wantedName;
    let number = this.lastNumbers.get(wantedName) ?? 1;
    while (this.takenNames.has(name)) name = wantedName + ++number;
    this.lastNumbers.set(wantedName, number);
    this.takenNames.add(name);
    return name;
  }
}
