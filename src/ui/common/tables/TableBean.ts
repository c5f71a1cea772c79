export interface TableBeanOptions<Cell> {
  data?: readonly (readonly Cell[])[];
  /** So many columns at the left stay in place. */
  leftColumnNum?: number;
  /** The rows that sorting may move, both included; -1 stands for the last one. */
  sortStartRowIndex?: number;
  sortEndRowIndex?: number;
}

type Rows<Cell> = readonly (readonly Cell[])[];

/** A copy of a table's rows, cut into the columns that stay in place and those that scroll. */
export class TableBean<Cell> {
  readonly data: Cell[][];
  readonly leftColumnNum: number;
  readonly sortStartRowIndex: number;
  readonly sortEndRowIndex: number;

  constructor(options: TableBeanOptions<Cell>) {
    const { data, leftColumnNum = 1, sortStartRowIndex = 1, sortEndRowIndex = -1 } = options;
    this.data = this.deepCloneArray(data);
    this.leftColumnNum = leftColumnNum;
    this.sortStartRowIndex = sortStartRowIndex;
    this.sortEndRowIndex = sortEndRowIndex;
  }

  sort(compare: (a: Cell[], b: Cell[]) => number) {
    const range = this.data.slice(this.sortStartRowIndex, this.sortEndRowIndex + 1 || undefined);
    this.data.splice(this.sortStartRowIndex, range.length, ...range.sort(compare));
  }

  get columnTitle() {
    return this.data.map(row => row.slice(0, this.leftColumnNum));
  }

  get rightAll() {
    return this.data.map(row => row.slice(this.leftColumnNum));
  }

  get transposedColumnTitle() {
    return this.transposeArray(this.columnTitle);
  }

  get transposedRightAll() {
    return this.transposeArray(this.rightAll);
  }

  /** New rows with the same cells. */
  deepCloneArray(rows: Rows<Cell> = []) {
    return rows.map(row => [...row]);
  }

  /** The columns instead of the rows, as many as the first row has cells. Shorter rows leave theirs empty. */
  transposeArray([first = [], ...others]: Rows<Cell> = []): (Cell | undefined)[][] {
    return first.map((cell, column) => [cell, ...others.map(row => row[column])]);
  }
}
