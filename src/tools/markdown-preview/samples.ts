export const englishSample = `# Hello, Markdown

Edit the text in the **left** pane and watch the preview follow.

## Features

- Live preview
- Code blocks
- Tables and lists

### Code example

\`\`\`js
function greet(name) {
  return \`Hello, \${name}!\`;
}
\`\`\`

> Simple text, neatly set.

| Feature | Status |
| ------- | ------ |
| Bold    | ✓      |
| Italic  | ✓      |
| Links   | ✓      |
`;

export const chineseSample = `# Markdown 预览示例

## 文字样式

这是**粗体**、*斜体*和\`行内代码\`。

### 列表

- 第一项
- 第二项
- 第三项

### 代码块

\`\`\`js
function hello() {
  console.log('你好，世界！');
}
\`\`\`

### 引用

> 这是一段引用文字。

### 链接与图片

[了解 Markdown 语法](https://commonmark.org/help/)

### 表格

| 名称 | 类型 | 说明 |
| --- | --- | --- |
| id | number | 唯一标识 |
| name | string | 名称 |
| active | boolean | 是否启用 |
`;
