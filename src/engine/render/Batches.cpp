#include "engine/render/Batches.h"

#include <cstddef>

#include "engine/base/Maths.h"

namespace engine::render {
namespace {

const void* Offset(std::size_t bytes) {
  return reinterpret_cast<const void*>(bytes);
}

}  // namespace

Batches::StoredMesh::StoredMesh(const Mesh& mesh) : Count(static_cast<int>(mesh.Indices.size())) {
  glBindVertexArray(Layout);
  glBindBuffer(GL_ARRAY_BUFFER, Vertices);
  glBufferData(GL_ARRAY_BUFFER, mesh.Vertices.size() * sizeof(Vertex), mesh.Vertices.data(), GL_STATIC_DRAW);
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, Indices);
  glBufferData(GL_ELEMENT_ARRAY_BUFFER, mesh.Indices.size() * sizeof(std::uint16_t), mesh.Indices.data(),
               GL_STATIC_DRAW);
  glVertexAttribPointer(0, 3, GL_FLOAT, GL_FALSE, sizeof(Vertex), Offset(offsetof(Vertex, Position)));
  glVertexAttribPointer(1, 4, GL_BYTE, GL_TRUE, sizeof(Vertex), Offset(offsetof(Vertex, Normal)));
  glVertexAttribPointer(2, 4, GL_UNSIGNED_BYTE, GL_TRUE, sizeof(Vertex), Offset(offsetof(Vertex, Rgb)));
  for (GLuint i = 0; i < 8; ++i) glEnableVertexAttribArray(i);
  for (GLuint i = 3; i < 8; ++i) glVertexAttribDivisor(i, 1);
}

Batches::Record Batches::Write(const Instance& instance) {
  const Affine& at = instance.Place;
  const auto byte = [](float part) { return static_cast<std::uint8_t>(Clamp01(part) * 255 + 0.5f); };
  const Color& tint = instance.Tint;
  return {{{at.X.X, at.Y.X, at.Z.X, at.Origin.X},
           {at.X.Y, at.Y.Y, at.Z.Y, at.Origin.Y},
           {at.X.Z, at.Y.Z, at.Z.Z, at.Origin.Z}},
          {byte(tint.R), byte(tint.G), byte(tint.B), byte(tint.A)},
          instance.Colors == Paint::Model ? 1.0f : 0.0f,
          instance.IsSoft ? 1.0f : 0.0f};
}

void Batches::Clear() {
  for (StoredMesh* mesh : _chosen) mesh->Copies.clear();
  _chosen.clear();
}

void Batches::Add(const Instance& instance, const Mesh& shape) {
  StoredMesh& mesh = _meshes.try_emplace(&shape, shape).first->second;
  if (mesh.Copies.empty()) _chosen.push_back(&mesh);
  mesh.Copies.push_back(&instance);
}

void Batches::Draw() {
  if (_chosen.empty()) return;
  _records.clear();
  for (const StoredMesh* mesh : _chosen)
    for (const Instance* copy : mesh->Copies) _records.push_back(Write(*copy));
  glBindBuffer(GL_ARRAY_BUFFER, _buffer);
  glBufferData(GL_ARRAY_BUFFER, _records.size() * sizeof(Record), _records.data(), GL_STREAM_DRAW);

  std::size_t start = 0;
  for (const StoredMesh* mesh : _chosen) {
    glBindVertexArray(mesh->Layout);
    for (GLuint row = 0; row < 3; ++row)
      glVertexAttribPointer(3 + row, 4, GL_FLOAT, GL_FALSE, sizeof(Record),
                            Offset(start + row * sizeof(Row)));
    glVertexAttribPointer(6, 4, GL_UNSIGNED_BYTE, GL_TRUE, sizeof(Record),
                          Offset(start + offsetof(Record, Tint)));
    glVertexAttribPointer(7, 2, GL_FLOAT, GL_FALSE, sizeof(Record),
                          Offset(start + offsetof(Record, OwnColors)));
    glDrawElementsInstanced(GL_TRIANGLES, mesh->Count, GL_UNSIGNED_SHORT, nullptr,
                            static_cast<GLsizei>(mesh->Copies.size()));
    start += mesh->Copies.size() * sizeof(Record);
  }
}

}  // namespace engine::render
